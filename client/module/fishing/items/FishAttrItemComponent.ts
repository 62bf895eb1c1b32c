import { RefClass } from '#client/extension/basecore/RefDecorator';
import { HeroAttrItemComponent } from '#client/pieces/item/HeroAttrItemComponent';

/** What a fish lends a hero, or a fisher has learnt. */
@RefClass
export class FishAttrItemComponent extends HeroAttrItemComponent {}
