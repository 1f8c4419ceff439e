/*
 * Checks the marks that point at animals the player has not tamed yet: who gets one, which shows
 * its word, how it fades and when it lets go of its animal. The tests spawn new zebras at known
 * distances ahead of the camera's target, run some frames, and collect the NewAnimalIndicator
 * objects of the scene to compare them with the spawned animals. A last test only compares two
 * colours of the palette.
 */
namespace Game.Tests.Road;

public class MarkTests : RoadGame
{
    [Fact]
    public void A_new_herd_says_its_word_once_and_a_mark_leaves_with_its_animals_freedom()
    {
        OpenTheZoo();
        Ride();
        var skin = AnimalManager.Instance.GetAnimalVariant("zebra2")!;
        var ahead = CameraTarget.Instance.Position with { Y = 0 };
        // The four stand in a line at 16, 22, 28 and 34 units ahead, on the ground.
        var herd = Enumerable.Range(0, 4).Select(i => AnimalSpawner.Instance.SpawnAnimal(skin, ahead + new Vector3(0, 0, 16 + 6 * i), 0, true)!).ToList();
        Frames(15);
        var marks = new List<NewAnimalIndicator>();
        Scene.GetAll(marks);
        Assert.All(herd, animal => Assert.Contains(marks, m => m.targetAnimal == animal));
        var word = Assert.Single(marks, m => m.textObject.Object.Shown).textObject;
        string before = word.Value;
        SettingsManager.Instance.SetLanguageCode("de");
        // The word on show must follow the language at once. The second half makes sure that the
        // text really changed, since the first would also hold if both languages had the same
        // word.
        Assert.Equal((Texts.Get("new"), false), (word.Value, word.Value == before));

        var mark = marks.Single(m => m.targetAnimal == herd[0]);
        (mark.fadeStart, mark.offscreenPosition) = (mark.posDif + 15, mark.posDif - 15);
        Frames(1);
        // The two limits were set 15 above and 15 below the mark's present distance, so it stands
        // exactly halfway through its fade. At a distance of 40 they are 55 and 25, and (40 - 25)
        // / 30 gives 0.5.
        Assert.Equal(0.5, mark.canvasGroup.Alpha, 0.02);
        herd[0].state = AnimalState.launching;
        Frames(1);
        Assert.NotSame(herd[0], mark.targetAnimal);
    }

    [Fact]
    public void Of_a_crowd_of_new_animals_only_a_few_show_their_marks_and_the_nearest_is_one_of_them()
    {
        OpenTheZoo();
        Ride();
        // Clears the marks given out so far, so that they do not take the few places from the
        // crowd.
        AnimalSpawner.Instance.ResetNewIndicators();
        var skin = AnimalManager.Instance.GetAnimalVariant("zebra2")!;
        var ahead = CameraTarget.Instance.Position with { Y = 0 };
        // The eight stand in three columns at -4, 0 and 4, and from 12 to 40 units ahead, each 4
        // further than the last. The first is therefore the nearest.
        var crowd = Enumerable.Range(0, 8)
            .Select(i => AnimalSpawner.Instance.SpawnAnimal(skin, ahead + new Vector3(i % 3 * 4 - 4, 0, 12 + 4 * i), 0, true)!).ToList();
        Frames(20);
        var marks = new List<NewAnimalIndicator>();
        Scene.GetAll(marks);
        // A new animal of the wild herd may have a mark too, faded out behind the rider.
        var standing = marks.Where(m => m.posDif > m.fadeStart && m.animRoot.LocalScale.X > 0.5f).Select(m => m.targetAnimal).ToList();
        Assert.InRange(standing.Count, 2, 3);
        Assert.Contains(crowd[0], standing);
    }

    /// <summary>Whoever can't tell red from green still sees how much blue a colour has.</summary>
    [Fact]
    public void The_mark_of_an_animal_that_a_mission_asks_for_differs_from_others_in_more_than_red_and_green()
    {
        OpenTheZoo();
        var (asked, others) = (ColorPalette.Instance.GetColor("missionSuccessRelated"), ColorPalette.Instance.GetColor("capture"));
        // The difference has a direction: the colour for missions must have more blue by at least
        // 0.3. A blue of 0.9 against 0.5 passes, 0.5 against 0.9 does not.
        Assert.InRange(asked.B - others.B, 0.3f, 1);
    }
}
