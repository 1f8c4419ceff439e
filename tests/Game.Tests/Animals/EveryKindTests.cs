/*
 * Rides one species per behaviour until it loses patience and collects the failures instead of
 * stopping at the first. Each round recycles the last steed, forces the rider back to riding and
 * places the next animal under him, so a crash in one round does not spoil the next. The error log
 * is emptied after each round for the same reason.
 */
using Game.Tests.Run;

namespace Game.Tests.Animals;

public class EveryKindTests : RunGame
{
    /// <summary>Tests one species of each behaviour, in any world.</summary>
    [Fact]
    public void Every_kind_can_be_ridden_until_it_has_had_enough()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        var unridden = new List<string>();
        // Species without a class entry share the key "Animal", so only the first of them is
        // ridden.
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta()
            .Where(s => s.animalVariantsMeta.Count > 0 && !s.genusName.IsGroup).DistinctBy(s => KindOf(s.genusName)))
        {
            Rider.steed!.RecycleAnimal();
            Rider.state = PlayerState.riding;
            var animal = Place(species.animalVariantsMeta[0].id, ahead: 0);
            Rider.Ride(animal, startingAnimal: false);
            animal.frontCollider!.Enabled = false;
            (animal.warningLength, animal.goingWildLength) = (0.1f, 0.1f);
            for (int i = 0; i < 180 && Rider.state == PlayerState.riding; i++)
            {
                // An animal that finds a bush on its way would become patient again.
                if (animal.angerStage < 3) Tire(animal);
                KeepToTheMiddle(animal);
                Loop.Frame();
            }
            // Passing means reaching stage 3 or losing the rider within 180 frames.
            bool endsAsItsKindDoes = animal.angerStage == 3 || Rider.state is PlayerState.flying or PlayerState.crashed;
            if (!endsAsItsKindDoes || Log.Errors > 0)
                unridden.Add($"{species.genusName} {animal.angerStage} {Rider.state} {string.Join("; ", Log.FirstErrors)}");
            Log.FirstErrors.Clear();
        }
        Assert.True(unridden.Count == 0, string.Join('\n', unridden));
    }

    static string KindOf(GenusName genus) => AnimalLook.Shape(genus.ToString()).Run?.Read("class", nameof(Animal)) ?? nameof(Animal);
}
