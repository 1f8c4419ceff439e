namespace Trovano;

/// <summary>The names of the colours of a body. Its shape uses these names, and each skin defines their colours.</summary>
public enum Pigment : byte
{
    Main, Belly, Dark, Accent, Hoof, Horn, Muzzle, Eye, Glint, Blush, Mark, Back, Tip, White, Extra, Extra2,
}
