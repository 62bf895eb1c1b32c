import { setFlagsFromString } from 'node:v8';

// Left alone, V8 soon takes the steps of battles for things that last, and puts them where only its slow collection
// looks: battles take a third longer then.
setFlagsFromString('--no-allocation-site-pretenuring');
