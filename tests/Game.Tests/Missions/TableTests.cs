/*
 * Checks how rows of a comma-separated table become missions, and whether those missions can be
 * told and shown. The first tests give single rows to Build, the later ones put whole tables
 * through MissionBuilder and read each mission's text in each language of Languages.All.
 * Texts.Language is shared by the whole game, so it is set before localizedDesc is read. The last
 * test changes a clone and looks at the mission it was taken from.
 */
namespace Game.Tests.Missions;

public sealed class TableTests : MissionGame
{
    [Fact]
    public void A_row_becomes_a_mission_with_its_area_and_amount()
    {
        // The columns are id, structure, target, difficulty and area by number, and the 2 at the
        // end comes out as jungle.
        var mission = Build("12,7,3.5,1,2")!;
        Assert.Equal((12, 7, 3.5f, 1, Area.jungle), (mission.id, mission.missionStructure, mission.taskTarget, mission.difficulty, mission.areaReq));
        Assert.Equal(["[int]3.5", "areajungle"], mission.localizationInsertTerms);
    }

    /// <summary>
    /// Structure 10 needs a sixth column with the exact name: Rock passes, while rock and the
    /// number 1 do not. Rows that are too short, even the empty one, give null and do not throw.
    /// </summary>
    [Theory]
    [InlineData("1,10,5,0,1,rock", false)]
    [InlineData("1,10,5,0,1,Rock", true)]
    [InlineData("1,10,5,0,1,1", false)]
    [InlineData("1,0,5,0,1,unicorn7", false)]
    [InlineData("1,99,5,0,1", false)]
    [InlineData("1,38,5,0,1", false)]
    [InlineData("1,7", false)]
    [InlineData("", false)]
    public void A_row_that_makes_no_sense_is_left_out(string row, bool isBuilt) => Assert.Equal(isBuilt, Build(row) is not null);

    /// <summary>If a row were left out, nobody would notice.</summary>
    [Fact]
    public void Every_mission_of_the_game_is_built_and_told_in_every_language()
    {
        foreach (string file in (string[])[Missions.missionFileRegular, Missions.missionFileSpace])
        {
            // The expected count comes from the table itself, without its header. The last line
            // break is trimmed, or it would count as one more row.
            string table = Content.Text(file)!;
            var pool = MissionBuilder.Instance.BuildMissionPool(table)!;
            // There is no pass today, so the missions that ask for its stars are missing.
            Assert.Equal(table.TrimEnd('\n').Split('\n').Skip(1).Count(static row => row.Split(',')[1] is not ("38" or "39")), pool.Count);
            foreach (string language in Languages.All)
            {
                Texts.Language = language;
                // A brace left in the text is a placeholder that was never filled.
                foreach (var mission in pool.All) Assert.DoesNotContain('{', mission.localizedDesc);
                // If a text is missing in a language the English one is shown, which can only be detected among other letters.
                if (Texts.Get("missionStructure1").All(static letter => !char.IsAsciiLetterLower(letter)))
                    Assert.All(pool.All, static mission => Assert.DoesNotMatch("[a-z]{3}", mission.localizedDesc));
                Assert.All(pool.All, static mission => Assert.True(mission.localizedDesc.Length > 4, $"Mission {mission.id} is not told"));
            }
        }
        NothingWentWrong();
    }

    [Fact]
    public void The_longest_missions_can_be_read_on_the_sign_of_a_ride()
    {
        const float readable = 14.5f;
        var pool = MissionBuilder.Instance.BuildMissionPool(Content.Text(Missions.missionFileRegular))!;
        // The tick takes room from the words.
        NotificationBar.Instance.AddNotification("", 1, 3, showCheckmark: true);
        var words = NotificationBar.Instance.notificationText;
        PlayUntil(static () => NotificationBar.Instance.IsTelling, atMost: 5);
        foreach (string language in Languages.All)
        {
            Texts.Language = language;
            // The number of letters only hints at the width, so thirty texts are measured and not
            // just the longest.
            foreach (string mission in pool.All.Select(static mission => mission.localizedDesc).OrderByDescending(static text => text.Length).Take(30))
            {
                words.Value = mission;
                Assert.True(words.FittedSize > readable, $"{language}, {words.FittedSize:0.0}: {mission}");
            }
        }
    }

    [Fact]
    public void Playing_a_mission_leaves_its_table_as_it_was()
    {
        var known = Tracker.GetMissionPool()!.GetById(3)!;
        var played = known.Clone();
        // If the clone shared its list of modifiers with the known mission, this would empty both,
        // and Assert.Single below would fail.
        played.modifiers[0].animalVariantsMeta.Clear();
        played.progress = 4;
        Assert.Single(known.modifiers[0].animalVariantsMeta);
        Assert.Equal(0, known.progress);
    }
}
