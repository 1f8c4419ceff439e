/*
 * Asks for the picture of an animal and checks that the callback comes whether the saved file is
 * whole, cut short or missing, and that only a whole file leaves a sprite in the cache.
 */
namespace Game.Tests.Capture;

public class PhotoTests : FreshGame
{
    [Theory, InlineData(true, true), InlineData(false, false), InlineData(null, false)]
    public void Whoever_waits_for_a_photo_is_answered_whatever_became_of_it(bool? isWhole, bool isShown)
    {
        EnterTheZoo();
        var zebra = AnimalManager.Instance.GetAnimalVariant("zebra0")!;
        byte[] jpeg = new Picture(8, 8).ToJpeg(75);
        // Null writes no file at all, and false writes just the first three bytes, too few for a
        // picture.
        if (isWhole is { } whole) Files.Write("Selfies/zebra0.jpg", whole ? jpeg : jpeg.AsSpan(0, 3));
        AnimalVariantMetaBase? answered = null;
        AnimalCaptureCache.RefreshAnimalCaptureImage(zebra, variant => answered = variant);
        PlayUntil(() => answered == zebra, atMost: 5);
        Assert.Equal(isShown, AnimalCaptureCache.Instance.GetSpriteByKey(zebra) is not null);
    }
}
