/*
 * Feeds a row of measured modes to Quality.Keep and checks which one is then drawn and whether the
 * choice is settled.
 */
namespace Engine.Tests.Drawing;

public class QualityTests : Fresh
{
    /// <summary>
    /// A finer measurement replaces a coarser one, but not the other way round: "Balanced Cheap"
    /// stays Balanced and unsettled.
    /// </summary>
    [Theory]
    [InlineData("Cheap", "Cheap", false), InlineData("Cheap Full", "Full", true),
        InlineData("Balanced Cheap", "Balanced", false), InlineData("Cheap Balanced Balanced", "Balanced", true)]
    public void A_busy_first_start_does_not_make_the_picture_coarse_for_good(string measured, string drawn, bool isSettled)
    {
        var before = Quality.Mode;
        foreach (string mode in measured.Split(' ')) Quality.Keep(Enum.Parse<QualityMode>(mode));
        Assert.Equal((drawn, isSettled), ($"{Quality.Mode}", Quality.IsSettled(QualityMode.Full)));
        Quality.Mode = before;
    }
}
