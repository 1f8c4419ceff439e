/*
 * Measures how much of the way ahead the steed and its rider cover in the picture. Within a single
 * run, HiddenFrom mounts one animal after another and averages ten pictures, and Hidden takes one
 * picture and tests a grid of points in it.
 */
namespace Game.Tests.Run;

/// <summary>A long neck, a huge back or a marshal's hat does not hide the way ahead from the player.</summary>
public class SaddleSightTests : RunGame
{
    /// <summary>Metres ahead, and to each side.</summary>
    const float Near = 15, Far = 25, Aside = 1.5f;

    readonly DepthPicture picture = new();
    readonly List<MeshRenderer> riding = [], body = [];

    [Fact]
    public void Every_boss_and_every_tall_animal_leaves_the_way_ahead_in_sight()
    {
        BeginRun();
        SendHerdAway();
        var tall = new[] { "giraffe0", "brontosaurus0", "camel0", "elephant0", "emu0", "moose0", "ostrich0", "buffalo0" }.Select(
            AnimalManager.Instance.GetAnimalVariant);
        var bosses = BossMissionManager.Instance.bossMissions.Select(boss => AnimalManager.Instance.GetAnimalMeta(boss.Prize!.genusName)!.bossVariantMeta[0]);
        Assert.All(tall.Concat<AnimalVariantMetaBase?>(bosses), steed => Assert.InRange(HiddenFrom(steed!), 0, 0.15f));
    }

    /// <summary>The share of the way ahead that the animal and its rider cover.</summary>
    float HiddenFrom(AnimalVariantMetaBase steed)
    {
        const int pictures = 10;
        var animal = Mount(steed);
        float hidden = 0;
        Ride(1.5f);
        for (int i = 0; i < pictures; i++)
        {
            Ride(0.1f);
            // Adding a tenth of each share gives their average, so one bad moment of the gallop
            // weighs little.
            hidden += Hidden(animal) / pictures;
        }
        return hidden;

        void Ride(float seconds)
        {
            for (double end = Time.Now + seconds; Time.Now < end; Loop.Frame())
            {
                Hold();
                KeepToTheMiddle(animal);
                // Renewed in each frame, so that the steed does not lose its patience and throw
                // him while it is measured.
                animal.angerTimer = 100;
            }
            Assert.Same(animal, Rider.steed);
        }
    }

    float Hidden(Animal steed)
    {
        Rider.Object.GetAll(riding);
        steed.Object.GetAll(body);
        // Only the meshes of rider and steed are drawn, so scenery cannot count as hiding the way.
        // Union keeps a mesh that is in both lists from being drawn twice.
        picture.Take(Camera.Main!, [.. riding.Union(body)]);
        int points = 0, hidden = 0;
        // The grid has 20 steps ahead, 13 across and 4 up, which makes 1040 points. The limit of
        // 0.15 therefore allows 156 hidden ones.
        for (float z = Near; z < Far; z += 0.5f)
            for (float x = -Aside; x <= Aside; x += 0.25f)
                for (float y = 0; y < 2; y += 0.5f, points++)
                    if (picture.Hiding(steed.Position + new Vector3(x, y, z), Rider.Object) is not null) hidden++;
        return hidden / (float)points;
    }
}
