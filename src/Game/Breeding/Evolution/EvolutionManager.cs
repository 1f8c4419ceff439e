/*
 * Stores the diamonds in a cloud value and reports the growing of pets as closed: there is no
 * enclosure, and building its section or entering the zoo does nothing.
 */
namespace Trovano;

/// <summary>Pets that grow up step by step.</summary>
public sealed class EvolutionManager : Singleton<EvolutionManager>
{
    readonly CloudInt diamond = new("Diamond", 0, PersistenceType.Latest);

    public int Diamond { get => diamond.Value; set => diamond.Value = value; }
    public bool UseDataLevel => false;
    public GameObject? evolutionEnclosure => null;
    public EvolutionDataController data { get; } = new();
    public EvolutionUI ui { get; } = new();

    public bool IsOpenEvoSystem() => false;
    public void ConstructEvolutionSectionGroup() { }
    public void OnZooTransition() { }
}
