/*
 * Checks that a flashing button changes its colours or its glint while it is shown, and gets both
 * back when it is switched off. One test asks for the flash while the button is hidden, the other
 * starts it directly.
 */
namespace Game.Tests.Flow;

public class ButtonFlashTests : FreshGame
{
    [Fact]
    public void A_button_that_should_flash_while_hidden_does_so_when_shown_and_gets_its_colours_back()
    {
        EnterTheZoo();
        var button = Scene.Add<Button>("play");
        var face = button.Object.Add<Image>(i => i.Colour = new(0.2f, 0.5f, 0.2f));
        button.Object.Add<ButtonFlash>();
        button.Object.On = false;
        Helper2D.FlashOnEnable(button);
        button.Object.On = true;
        Frames(3);
        // Three frames have lightened the green from 0.5 to somewhere between 0.6 and 0.8.
        Assert.InRange(face.Colour.G, 0.6f, 0.8f);
        button.Object.On = false;
        // No frame runs after the button is switched off, so the colour must be restored at that
        // very moment.
        Assert.Equal(new Colour(0.2f, 0.5f, 0.2f), face.Colour);
    }

    [Fact]
    public void Light_runs_over_the_enamel_of_a_button_that_flashes_and_is_gone_with_it()
    {
        EnterTheZoo();
        var button = UIController.Instance.uiAnim!.Object.Add(Kit.Button("Go", Hue.Green, "").And<ButtonFlash>());
        var face = button.Find("Face")!.Get<Panel>()!;
        button.Get<ButtonFlash>()!.Flash();
        PlayUntil(() => face.Glint is > 0.4f and < 0.6f, atMost: 3);
        button.On = false;
        // A glint of -1 means that no light is on the face.
        Assert.Equal(-1, face.Glint);
    }
}
