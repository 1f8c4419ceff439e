/*
 * Runs ContentChecks over the shipped content, for the engine's assembly and the game's, and fails
 * with the full list of problems. WrongValueTests uses the same list of programs.
 */
namespace Game.Tests.ContentFiles;

public class EveryFileTests : FreshGame
{
    public static readonly TheoryData<Type> Programs = [typeof(Engine.Content), typeof(GameInfo)];

    [Theory, MemberData(nameof(Programs))]
    public void Nothing_in_the_content_is_wrong(Type of) => None(ContentChecks.Problems(of.Assembly));

    [Theory, MemberData(nameof(Programs))]
    public void Every_check_has_said_no(Type of) =>
        None(ContentChecks.Untested(of.Assembly, Path.Combine(Engine.Content.Folder, "../tests/Broken")));

    /// <summary>
    /// Both assemblies go into one call, unlike in the tests above, which take them one by one.
    /// </summary>
    [Fact]
    public void Every_file_is_checked() => None(ContentChecks.Unread([.. Programs.Select(p => p.Data.Assembly)]));

    static void None(List<string> problems) => Assert.True(problems.Count == 0, "\n" + string.Join("\n", problems));
}
