using Trovano;

namespace Game.Tests.Airship;

public sealed class CameraTests : ShipGame
{
    [Fact]
    public void ADragPullsTheShipAndAnEndSpringsBack()
    {
        Board(14, []);
        Wait(1);
        Screen.Resize(562, 1000);
        Eye.movementMultiplier = 10;
        float start = Eye.Position.Z;
        Vector2 finger = new(280, 500);
        Input.Feed(0, finger, true);
        Frames(2);
        Input.Feed(0, finger += new Vector2(0, 100), true);
        Frames(1);
        float before = Eye.Position.Z;
        Input.Feed(0, finger += new Vector2(0, 100), true);
        Frames(1);
        Assert.Equal(1 / 60f, Eye.Position.Z - before, 0.0005f);
        Input.Feed(0, finger, false);
        Frames(2);

        float end = Eye.topRight!.Position.Z;
        Eye.Position = Eye.Position with { Z = end + 15 };
        Wait(4);
        Assert.InRange(Eye.Position.Z, end - 2, end + 2);
    }

    [Fact]
    public void ASlowFrameDoesNotFlyPastThePen()
    {
        Board(4, ["buffalo0"]);
        Wait(1);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        float way = Pen(GenusName.buffalo).Position.Z + Eye.enclosureFocusOffsetZ - Eye.Position.Z;
        float before = Eye.Position.Z;
        Loop.Frame(0.5f);
        Assert.Equal(0.4f, (Eye.Position.Z - before) / way, 0.01f);
    }
}
