using Game.Tests.Run;

namespace Game.Tests.Capture;

public class CaptureTests : RunGame
{
    static AnimalCaptureController Capture => AnimalCaptureController.Instance;

    /// <summary>The rider sits on an animal of this skin, and the zoo wants it.</summary>
    static Animal Catch(string variant)
    {
        BeginRun();
        SendHerdAway();
        CheatOptions.Current.IsInvincible = true;
        Play(1);
        var animal = Place(variant, ahead: 6);
        Rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(animal, startingAnimal: false);
        return animal;
    }

    [Fact]
    public void A_caught_animal_is_in_the_zoo_once_with_a_name_and_a_picture_and_the_ride_goes_on_at_a_touch()
    {
        var zebra = Catch("zebra0");
        var skin = zebra.animalVariantMeta!;
        Assert.Equal(CaptureState.capturing, Capture.currentState);
        PlayUntil(() => Capture.currentState == CaptureState.captured, atMost: 8);
        Assert.Equal(1, ZooManager.Instance.AnimalCount(skin));
        Assert.NotEqual("", ZooManager.Instance.GetAnimalName(skin.id));
        Assert.True(TimeManager.Instance.Paused);

        Capture.TakeSelfie();
        Assert.Equal(CaptureState.captured, Capture.currentState);
        PlayUntil(() => Capture.inputTimer < 0, atMost: 5);
        Capture.TakeSelfie();
        Frames(3);
        var photo = Texture.FromBytes(Files.Read($"Selfies/{skin.id}.jpg")!);
        Assert.Equal((512, 512), (photo.Width, photo.Height));

        Capture.FinishCapture();
        Release();
        for (int i = 0; i < 60; i++) Loop.Frame();
        Assert.True(TimeManager.Instance.Paused);
        Hold();
        PlayUntil(() => !TimeManager.Instance.Paused, atMost: 0.1f);
        Assert.Equal([skin], Capture.recentlyCapturedAnimals);
        NothingWentWrong();
    }
}
