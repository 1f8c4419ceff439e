namespace Trovano;

/// <summary>Finds the animations of a species: "…/Anims/zebra_game" for a run, "…/Anims/zebra_zoo" for its pen.</summary>
static class AnimalAnimations
{
    public static AnimatorController? Find(string path)
    {
        string[] name = path[(path.LastIndexOf('/') + 1)..].Split('_');
        if (name.Length != 2 || AnimalTemplates.SpeciesOf(name[0]) is not { } species) return null;
        return name[1] switch
        {
            nameof(AnimalAnimationType.game) => AnimalMoves.InTheRun(species),
            nameof(AnimalAnimationType.zoo) => AnimalMoves.InTheZoo(species),
            _ => null,
        };
    }
}
