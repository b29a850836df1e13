import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** What the editors have entered themselves: the grounds of sports events, and places of the region. */
export const editorial: Register = {
  prefix: '',
  rows: `
04e37e27-21f0-4a5c-a63b-f4cc6f7f1b29 | infoPoint | 0 | blankAfterPlus summary rule noStreet | Central location, Parking
06658c2a-1612-49b1-84ae-0f50b348b9b6 | facility | symbol1@512x512.webp | marker nullContacts noText nullStreet
0cb0eb9d-5120-4daf-8f4f-6d17398ca006 | facility | symbol2@512x512.png | marker nullContacts noText
0dfebe0f-66d2-4a07-b1dc-30e41e2a9506 | facility | symbol3@512x512.png | sparse noText
1001a8aa-936f-4bb5-b5f8-cd756b1ac08a | facility | symbol1@512x512.webp | 06658c2a-1612-49b1-84ae-0f50b348b9b6:title marker nullContacts noText nullStreet
11b375b6-3f00-42aa-9d43-ead5a8a9c51a | facility | symbol5@512x512.png | marker nullContacts noText nullStreet
15ba3e3c-1d7f-445b-b731-f54de09b652c | eventArea | 1 | marker nullContacts | Within walking distance of the mountain railway, No pets
169d7595-4cdd-467f-aa33-bce1a8a35308 | facility | symbol6@512x512.png | marker nullContacts noText nullStreet
18c9d852-86cd-4b1f-b87a-3b7bf2396675 | facility | symbol7@512x512.webp | marker nullContacts noText nullStreet
1905470a-a758-43be-b682-f729f9094806 | facility | symbol8@512x512.png | marker nullContacts shortZip noText nullStreet
1e14cc97-ba90-448f-b8af-040ef827d925 | cinema | 1 | nullEnglishTitle placeholder
1f8f974d-dbdd-410c-97d4-1f8a18ec8b13 | eventArea | 1 | marker nullContacts noText | Within walking distance of the mountain railway, No pets
212a58db-3832-4d8f-aa7a-8c173472c85a | cableCar | 1 | summaryAsDescription | View | | 2024-06-15 to 2024-10-20: 1-7 open
222c4741-f411-4285-ab7a-06efe4c8e509 | facility | symbol9@512x512.png | marker nullContacts noText nullStreet
2389df23-eef2-4ad6-95b0-c4daffc8d98a | facility | symbol10@512x512.webp | marker nullContacts noText nullZip nullStreet noCity
2565681b-96b2-4baf-8333-17b8630df83a | facility | symbol11@512x512.png | marker nullContacts noText nullStreet
279d4b44-25c4-4d3a-8ed7-4426c6891676 | partner | partner@500x512.webp | marker nullContacts blankAfterTitle noText
2a93516a-78f3-4d76-96f9-5d0b22f7bf1d | facility | symbol12@512x512.png | marker nullContacts noText nullStreet
2b106251-6646-4da3-bc0e-025a7ebacb8b | cinema | 1 | summary noPosition noWebsite noCity
2b5157c5-4da3-4312-8905-69bc5a4cd0dc | carPark | parking@1024x1024.png | marker nullContacts noText summary | Parking
2bd1463f-9057-47fc-8328-fab3d2846384 | eventArea | 1 | marker nullContacts nullStreet | Within walking distance of the mountain railway, No pets
2bda5e1d-716d-4886-b4da-b2bbcf6aeb63 | facility | symbol13@512x512.webp | marker nullContacts noText nullStreet
2dd4a614-be6d-4b43-98c5-118d3be6fc4d | facility | symbol14@512x512.png | marker nullContacts noText nullStreet
3023e1ac-3dcb-4243-a9be-40432c42db9d | facility | symbol15@512x512.png | marker nullContacts noText nullStreet
32a2ff5c-c622-4d9e-8a2c-7dc5c37a2684 | chairlift | 1 | | Family-friendly, Parking, Playground
35aaecf5-1045-48e0-b69a-4e5b78af032b | facility | symbol16@512x512.webp | marker nullContacts noText nullStreet
3aa9ed1f-947b-4c1a-934a-fa29dc7d8e2a | partner | partner@500x512.webp | marker nullContacts noText
3b13bc23-6988-4c5d-87a9-f35a2d00f78a | eventArea | 1 | marker nullContacts | Within walking distance of the mountain railway, No pets
3f0d7663-dde7-47a8-af50-29a7560f35fe | eventArea | 1 | marker nullWebsite noText | Family-friendly | | 5-7 09:00-18:00
418dee1b-f1d9-4cf7-bf6a-b14c597dbc9c | carPark | parking@1024x1024.png | marker nullContacts noText | Parking
422e461b-1280-4985-896b-598a8fbceae0 | facility | symbol17@512x512.png | marker nullContacts noText nullStreet
4282e9f1-ee0f-4710-b6f8-5772fccb7fb7 | infoPoint | 0 | nullEnglishTitle germanText noPosition noCity
43bc3dae-61fa-4231-bd85-093e2ce79767 | infoPoint | 0 | noText noCity
46172dfc-c53e-428e-8323-755fb947b7f9 | facility | symbol1@512x512.webp | marker nullContacts noText
4b24ed26-d4be-4fbf-b35b-32a02645a5f8 | facility | symbol2@512x512.png | marker nullContacts noText nullStreet
4b7b7dcf-a4b7-4268-822d-55dddc6eda70 | partner | partner@500x512.webp | marker nullContacts noText
4bda5c3a-5c5b-48c2-9f93-42ed773a70d1 | gorge | 1 | nullEnglishTitle germanSummary germanText nullHours noStreet | Open to the public
4cb13f56-4c78-480b-8afe-0eb3686a73a6 | facility | symbol3@512x512.png | marker nullContacts noText
4d782acf-e17f-4880-b2f2-41159b89ed9b | eventArea | 1 | marker nullContacts | Within walking distance of the mountain railway, No pets
4ea63162-43d3-49d1-8b5e-428aaccc8715 | spa | 0 | nullEnglishTitle
51bbfd85-75dd-4a5a-97c3-42a37455d6b9 | facility | 1@48x48.png | marker nullContacts blankAfterZip noText nullStreet
5343cff2-44bb-4682-bced-3251639054e4 | facility | symbol5@512x512.png | marker nullContacts noText
5625f0c0-6577-460a-a7a4-461a29259235 | facility | symbol6@512x512.png | marker nullContacts noText nullStreet
565b53b9-7ffd-4ce9-a53d-55319058a229 | facility | symbol7@512x512.webp | marker nullContacts noText nullZip nullStreet noCity
56d4a432-3225-4d63-8ad0-ad5ab34c414b | albaFunicular | 4 | summary socialMedia photographer noText noStreet | Mountainbike, Ski equipment, Snowboard equipment
579f564c-291c-4c72-83dd-8363672ad98e | eventArea | 1 | marker nullContacts | Within walking distance of the mountain railway, No pets
59870aed-b527-4873-ad1c-6383bc2341fb | facility | symbol8@512x512.png | marker nullContacts noText nullStreet
59c87547-4ed8-4ad4-bd11-6178c1c99c6c | cinema | 1 | marker untranslated
5d75e369-ca39-4d79-b8c7-e81642663ecf | facility | symbol9@512x512.png | marker nullContacts noText nullStreet
5e11f35a-d55f-4c0a-af85-87380e0a6ac3 | facility | symbol10@512x512.webp | marker nullContacts noText nullStreet
60690f8f-40b7-4f3a-920f-5c17d73ff30c | facility | symbol11@512x512.png | marker nullContacts noText nullStreet
64a2838b-a61e-4614-9d18-caa86ff4a284 | facility | symbol12@512x512.png | marker nullContacts noText nullStreet
674697fe-2478-43a1-915f-6f619a5ab5ef | facility | symbol13@512x512.webp | marker nullContacts noText nullStreet
6776ba7c-29ec-4f94-aa6a-8f4f66038795 | sportsCentre | 1 | nullHours summary | Ski equipment, Snowboard equipment
678fc450-9d2d-43e3-b382-92db2fa148d4 | partner | partner@500x512.webp | marker nullContacts noText
67bd80a6-a9af-42f1-a1bc-6a90d2bd0ba0 | facility | symbol14@512x512.png | marker nullContacts noText nullStreet
692c3737-f941-4577-8994-c8722cf55aa7 | facility | symbol15@512x512.png | marker nullContacts noText
69449693-97a3-47e6-b7d4-34969f680e9c | facility | symbol16@512x512.webp | marker nullContacts noText noCity
6d4e2168-8bea-4074-aacf-02af9a60e002 | facility | symbol17@512x512.png | marker nullContacts noText nullStreet
6d84fd8d-eccd-490c-9d87-2ee41c0d7882 | roadPass | 2 | noStreet summary entityInSummary | | | 1-7 open
6dad0ee4-8bc5-4c72-952c-dae0ad0be011 | eventArea | 1@3000x2000.tif | marker nullContacts nullHours
6e60f8e8-c881-4597-8ec7-ebc700b25fb1 | facility | symbol1@512x512.webp | marker nullContacts noText nullStreet
7041955c-477e-4eb4-9b8e-979796aefe32 | facility | symbol2@512x512.png | marker nullContacts noText
70c425c0-5b43-476e-84f4-06e7049b595b | eventArea | 1 | marker nullContacts noText | Within walking distance of the mountain railway, No pets
726c9b3c-7f89-48f0-b554-f544526acd6d | facility | symbol3@512x512.png | marker nullContacts noText
73252d04-a455-4077-9495-c1b21ae7a9cd | facility | symbol4@512x512.webp | marker nullContacts noText nullStreet
77f7c327-a852-4fef-9bf8-01e5ad0aaa37 | eventArea | 1 | marker nullContacts noText | Within walking distance of the mountain railway, No pets
7a9699f0-ddad-431f-9795-6f73529063d6 | skiRental | 0 | sparse | Ski equipment, Snowboard equipment
7ad8436e-666c-4262-942f-a33e2515d53a | eventArea | 0 | sparse nullEnglishTitle noText
7dbf3526-f947-4b1c-bea3-1d9e44c8cb95 | facility | symbol5@512x512.png | marker nullContacts noText
813df901-139a-4dc6-b066-09496138bc30 | facility | symbol6@512x512.png | marker nullContacts noText nullStreet
848e2121-47fa-4ffc-b7c9-ed0f5082ca0c | eventArea | 1 | marker nullContacts | Family-friendly
867e105f-4fb9-4c71-98de-382fa704f28e | infoPoint | 0 | 6d84fd8d-eccd-490c-9d87-2ee41c0d7882:position noStreet noText noCity | | | 2023-06-10 to 2023-10-22:
86f7f42b-6454-4be5-9f6b-e2fdffffeabb | eventArea | 1 | marker nullContacts noText
88ea8861-31b7-43b3-8470-0af0cde1aa02 | facility | symbol7@512x512.webp | marker nullContacts noText nullStreet
8bf60de5-e120-48ea-a1b0-aa976e362579 | facility | symbol8@512x512.png | marker nullContacts noText nullStreet
8daa7c21-f56e-4890-bb35-f523e0705e76 | partner | partner@500x512.webp | marker nullContacts noText
8feef517-a174-4219-a2c6-8c8d667c362e | partner | partner@500x512.webp | marker nullContacts noText
95cc60d9-ec26-418f-8d31-e0f6d1a24a17 | facility | symbol9@512x512.png | marker nullContacts noText
95f987f2-88df-475f-b371-cd4c3ccd6740 | facility | symbol10@512x512.webp | marker nullContacts noText nullStreet
981d6ef3-8ef8-4c31-a9d0-a212d5006872 | partner | partner@500x512.webp | marker nullContacts noText
a31afb75-3f48-406e-b0fe-76752a6d2cb2 | facility | symbol11@512x512.png | marker nullContacts noText nullStreet
a550f37c-af9e-43de-987c-b636138a9ba3 | eventArea | 1 | marker nullContacts
a9031123-b698-4678-aa2e-5b4932a7ab5a | eventArea | 1 | marker nullContacts nullStreet
a9c1bb4f-40d5-4c6e-b06c-67957cb0eae4 | facility | symbol12@512x512.png | marker nullContacts noText
adc327aa-7347-4b4a-a119-779790158da8 | facility | symbol13@512x512.webp | marker nullContacts noText nullStreet
b14e56cc-5892-4162-869f-33df252a1faf | skittles | 0 | 4ea63162-43d3-49d1-8b5e-428aaccc8715:position | | | 1-7 16:00-23:00 # seasonInGerman
b479e014-783b-43c4-b91f-7b49a6dc0603 | facility | symbol14@512x512.png | marker nullContacts noText nullStreet
b771355a-f34c-4549-92ac-1f2176ae2556 | facility | symbol15@512x512.png | marker nullContacts noText nullStreet
b776a05f-d58a-46b7-a0e6-dd27a399dfb5 | facility | symbol16@512x512.webp | marker nullContacts noText nullStreet
b83d722a-7175-4a97-8d6a-f5294cf08024 | partner | partner@500x512.webp | marker nullContacts noText
bb5034cd-9a5c-44f8-ae7b-8b2c81e7e7fa | partner | partner@500x512.webp | marker nullContacts noText
bcfaa146-eb6d-42c7-a31a-47baf4807df3 | facility | 1@96x96.png | marker nullContacts noText nullStreet
bded269f-adb7-4d04-b5f3-296d00268a87 | partner | partner@500x512.webp | marker nullContacts noText
bebf4d5e-4422-4e10-8919-70da02dddaf5 | partner | partner@500x512.webp | marker nullContacts noText
c0678e73-25ac-458c-b6cf-eb76098e7a60 | infoPoint | 0 | noText noPosition noCity
c1b81676-b610-4069-85d3-50873168703e | partner | partner@500x512.webp | marker nullContacts noText
c3d7f14b-ec40-4ad6-8f73-7bd047e9b8d4 | eventArea | 1 | marker nullContacts
c3eee414-5b4d-46f8-9ff1-2797977acfc8 | facility | symbol1@512x512.webp | marker nullContacts noText nullStreet
c75af2c9-b2a6-4128-a9d3-a38d36720fd8 | eventArea | 1 | marker nullContacts noText
cc797f6c-ff98-4be6-b0e6-b40943c6b06b | facility | symbol2@512x512.png | marker nullContacts noText nullStreet
d11e68dc-cb09-4fd2-bd2a-c74bc7c4bad9 | facility | symbol3@512x512.png | marker nullContacts noText nullStreet
d29d22be-44e7-4acd-b18b-e84fa606ffd5 | spa | 2 | hardBreaks untranslated noWebsite | Parking | | 7 10:00-18:00; 1-6 10:00-21:00
d3e66cfe-e9df-4d5b-881e-571738abbd72 | partner | partner@500x512.webp | marker nullContacts noText
d419627e-2196-40ab-90fa-d17eb0424590 | facility | symbol4@512x512.webp | marker nullContacts noText
d727d30b-6ab8-45c7-aa66-c646f766c48f | facility | symbol5@512x512.png | marker nullContacts noText
da4ab78f-f0cd-4ede-a4d5-167bea979af1 | infoPoint | 0 | noText noPosition noWebsite
e0a753ee-3f1c-4cfd-b501-c8db6cefe97e | facility | symbol6@512x512.png | marker nullContacts noText nullStreet
e19105d3-c7c1-49e2-851d-6d7dc2826b13 | infoPoint | 0 | noText
e1e59d63-969a-4ebe-8435-9d72adbb37b7 | oldVillage | 1 | marker nullContacts | Open to the public
e24ce21e-39fc-42d4-97a9-7c914fc8dbde | partner | partner@500x512.webp | noPosition noText
e36052c1-242a-4154-90ab-b098bbd424b9 | spa | 1 | noText noStreet | Family-friendly, Particularly quiet location
e68ea5c2-c6b7-4073-80f6-f379909d02ba | facility | symbol7@512x512.webp | marker nullContacts noText nullStreet
e95a6e72-4f70-4326-aa01-c95bf347194d | partner | partner@500x512.webp | marker nullContacts noText
ea87ed3c-c9e9-4595-923b-21b6532bbb2c | facility | symbol8@512x512.png | marker nullContacts noText nullStreet
eb1dcc5b-b249-44d5-92b7-b48353f8190e | facility | symbol9@512x512.png | marker nullContacts noText nullZip nullStreet noCity
eb40189e-fcdf-4ac0-afa9-f24e341550ba | facility | symbol10@512x512.webp | marker nullContacts noText
ec630f0a-0945-4c55-ac9a-7f1659bae11c | facility | symbol11@512x512.png | marker nullContacts noText
ecff25ee-eaf4-4822-ab75-cc84c397e82b | eventArea | 1 | marker nullContacts noText
f1515789-858e-41dc-bc82-4541c9451185 | partner | partner@500x512.webp | marker nullContacts noText
f1a83ceb-f32c-4072-9440-0649945b7242 | facility | symbol12@512x512.png | marker nullContacts noText nullStreet
f4e14d32-61e7-47d6-af63-8ba13a753d7b | partner | partner@500x512.webp | marker nullContacts noText
f5bf7f76-1f02-4cfa-a890-ada763faf7d1 | infoPoint | 0 | contactsInText summary noPosition | | | 1-5 08:30-12:00 14:00-17:30
f6a21e24-57bc-4fd6-99ac-124bc706ad88 | partner | partner@500x512.webp | marker nullContacts noText
f7724271-e21a-4452-8189-92b0ed152772 | facility | symbol13@512x512.webp | marker nullContacts noText nullStreet
f8c1fabc-a4f8-4a03-b8d8-3d0af5382e9f | partner | partner@500x512.webp | marker nullContacts noText
f9dd4ac3-6125-4245-bc82-414dd42f4d1e | facility | symbol14@512x512.png | marker nullContacts noText nullStreet
fa346e76-cb2c-46bc-9660-29ce1d41e03f | facility | symbol15@512x512.png | marker nullContacts noText nullStreet
fdaf2824-b696-4eb3-8946-a6d0c3041c9a | facility | symbol16@512x512.webp | marker nullContacts noText nullStreet
`,
  others: {
    ids: recordIds.editorial.free,
    kinds: { spa: 7, infoPoint: 7, carPark: 3, cinema: 1, sarnuraFunicular: 1 },
  },
}
