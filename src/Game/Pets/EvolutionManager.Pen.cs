namespace Trovano;

// The pen for pets, the first one behind the gate, or behind the pen for guests of honour.
public sealed partial class EvolutionManager
{
    const float SecondsToSee = 0.5f;

    public ZooSpecialEnclosure? evolutionEnclosure { get; private set; }

    /// <summary>Builds the pen. Returns null as long as the player has only eggs, which need none.</summary>
    public ZooSpecialEnclosure? ConstructEvolutionSectionGroup(ZooAirshipRegular? airship)
    {
        if (airship is null || ZooManager.Instance.GetGenusAnimalCount(GenusName.evolution) < 1) return null;
        if (evolutionEnclosure.Alive) return evolutionEnclosure;
        var group = airship.Object.Add(new GameObject("evolutionEnclosure")).Add<ZooAirshipSectionGroup>();
        group.Initialise(airship);
        var section = airship.enclosureSectionSingle!.Copy(parent: group.Object).Get<ZooAirshipEnclosureSection>()!;
        section.Initialise(airship);
        evolutionEnclosure = section.AddEnclosure(Resources.Template("ZooAirship/Enclosures/evolution")) as ZooSpecialEnclosure;
        if (evolutionEnclosure is null) Log.Error("Enclosure is of wrong type");
        group.AddEnclosureSection(section, addEnclosures: true);
        var guests = airship.FirstSectionGroup is { Object.Name: "vipEnclosure" } first ? first : null;
        group.LinkNext(guests is null ? airship.FirstSectionGroup : guests.Next, reverseLink: true);
        group.LinkPrev(guests, reverseLink: true);
        airship.AddSectionGroup(group, behind: guests);
        return evolutionEnclosure;
    }

    /// <summary>Forgets the pen when the player leaves the ship, because the whole ship would stay in memory with it.</summary>
    public void LeaveTheShip() => evolutionEnclosure = null;

    /// <summary>Shows a pet among the others in its pen after it has grown.</summary>
    /// <param name="hideUI">True if the pet has hatched: the player is then led to its pen from wherever he is. Otherwise he stays on its page.</param>
    public void DelayShowEnclouse(int seconds, string animalId, bool hideUI) => Run(ShowInPen(seconds, animalId, hideUI));

    Steps ShowInPen(int seconds, string animalId, bool hideUI)
    {
        yield return Seconds(seconds);
        // The player may have begun a ride meanwhile.
        var ships = ZooAirshipManager.Instance;
        if (hideUI) yield return All(ships.Welcome(ZooAirshipType.REGULAR, ship => ComeOut(ship, animalId)));
        else if (ships.IsAtRest) yield return All(ComeOut(ships.GetAirship(), animalId));
    }

    Steps ComeOut(ZooAirshipBase? on, string animalId)
    {
        if (on is not ZooAirshipRegular ship) yield break;
        if (!evolutionEnclosure.Alive && ConstructEvolutionSectionGroup(ship) is not null)
        {
            ship.RelinkSpecialEnclosure();
            ship.PostConstruct();
            yield return NextFrame;
        }
        if (!evolutionEnclosure.Alive) yield break;
        ship.SelectEnclosure(evolutionEnclosure);
        yield return Seconds(SecondsToSee);
        if (!evolutionEnclosure.Alive) yield break;
        if (evolutionEnclosure.HasAnimal(animalId))
        {
            evolutionEnclosure.RemoveAnimal(animalId);
            ship.DeselectAnimals();
        }
        if (!evolutionEnclosure.Object.Shown || AnimalManager.Instance.GetAnimalVariant(animalId) is not { } pet) yield break;
        evolutionEnclosure.SpawnAnimalImmediate(out var grown, out _, pet, -1, checkForDuplicates: true);
        yield return Seconds(SecondsToSee);
        ship.SelectAdultAnimal(grown);
    }
}
