import './projects/talvero/settings/initTalveroSettings'
