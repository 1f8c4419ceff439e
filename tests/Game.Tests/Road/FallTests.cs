namespace Game.Tests.Road;

public class FallTests : RoadGame
{
    [Fact]
    public void The_results_tell_who_ended_the_ride_and_what_helps()
    {
        OpenTheZoo();
        Ride();
        PlayUntil(static () => Rider.Position.Z > 40, atMost: 5);
        var zebra = AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0")!, Rider.steed!.Position + new Vector3(0, 0, 4), 0, false)!;
        Rider.steed.immuneToAnimals = false;
        Rider.startImmunityTimer = -1;
        Rider.steed.RidingCollision(zebra.boxCollider!);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
        Assert.Equal("You ran into this zebra!", Words("Results/Stage/Story/Fall/Card/Words"));
        Assert.Equal(Texts.Get("fallAnimalAdvice"), Words("Results/Stage/Story/Fall/Card/Advice"));
        NothingWentWrong();
    }

    [Fact]
    public void Every_way_to_fall_has_words_and_advice()
    {
        OpenTheZoo();
        Ride();
        var steed = Rider.steed!;
        Fall[] falls = [.. ((string[])["HIT_ANIMAL", "HIT_OBSTACLE:boulder", "CAUGHT_NOBODY", "FELL", "EATEN", "BURNT", "STRUCK", "LEFT_BEHIND"]).Select(reason => Trovano.Fall.Of(reason, null, steed))];
        Assert.All(falls, static fall => Assert.DoesNotContain("fall", fall.Words + fall.Advice, StringComparison.Ordinal));
        Assert.All(Enum.GetValues<FallCause>(), static cause => Assert.NotNull(Texts.Find($"fall{cause}Advice")));
    }
}
