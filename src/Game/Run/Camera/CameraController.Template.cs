/*
 * Builds the camera rig as a single object whose camera draws every layer except UI.
 */
namespace Trovano;

static class CameraRig
{
    [Template("Scene/CameraController")]
    static GameObject Build() => new GameObject("CameraController") { LocalPosition = new(0, 12.6f, -15.2f), LocalEuler = new(27, 0, 0) }
        .And<CameraController>()
        .And<Camera>(static c => c.Sees = ~Layers.UI);
}
