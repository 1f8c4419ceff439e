namespace Game.Tests.Road;

public class HomecomingTests : RoadGame
{
    [Fact]
    public void Whoever_comes_home_finds_an_animal_in_every_pen_in_view()
    {
        OpenTheZoo("late");
        Ride();
        FallAndSeeTheResults();
        Touch("Results/bar_bot/Button_Zoo");
        PlayUntil(static () => State.gameState == GameState.Zoo && Hud.screenWipe!.Colour.A < 1, atMost: 15);
        var pens = PensInView();
        Assert.True(pens.Count >= 8, $"{pens.Count} pens");
        Assert.All(pens, static pen => Assert.True(pen.animalList.Count > 0, $"nobody is at home in {pen.genus}"));
    }

    static List<ZooEnclosureSection> PensInView()
    {
        List<ZooEnclosureSection> seen = [];
        foreach (var pen in ZooAirshipManager.Instance.GetAirship()!.PenChain)
            if (ZooManager.Instance.Tamed(pen.genus) > 0 && Camera.Main!.ToViewport(pen.centerPosition) is { X: > 0 and < 1, Y: > 0 and < 1 }) seen.Add(pen);
        return seen;
    }
}
