/*
 * Sets the rider off from playerPos by EntersFrom and returns his move there, while the backing
 * fades in beside it, both in unscaled time.
 */
namespace Trovano;

// How the rider gets onto the stage.
public sealed partial class HatRewardScreen
{
    Steps EnterStage()
    {
        Rider.Position = playerPos - new Vector3(EntersFrom, 0, 0);
        Rider.Object.LocalEuler = FacesTheEye;
        if (backing.Alive) Run(Auto.ColorFrom(backing, backing.Colour with { A = 0 }, Moment, unscaled: true));
        return Auto.MoveTo(Rider.Object, playerPos, Moment, Ease.SineOut, unscaled: true);
    }
}
