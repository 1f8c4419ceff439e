namespace Trovano;

/// <summary>A hat in the row of the wardrobe, with its index in the collection.</summary>
public sealed record HatListElement(HatDef hatDef, int hatManagerIndex, WardrobeCell Cell);
