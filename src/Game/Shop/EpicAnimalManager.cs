namespace Trovano;

public sealed class EpicAnimalManager : Singleton<EpicAnimalManager>;
