namespace Trovano;

/// <summary>An animal at home in its pen.</summary>
public class ZooAnimal : Component;
