/*
 * Gives a tester buttons that shift and turn one node under the camera by a step typed into two
 * fields. The template builds the fields and buttons, OnCreate finds the node and sets both steps
 * to 1, and each click reads its step and adds it to the node's local position or angles. The
 * click handlers for the directions differ only in axis and sign and end in Move or Rotate, which
 * do nothing when the node is gone.
 */
using System.Globalization;
using static Engine.Anchor;

namespace Trovano;

/// <summary>Moves and turns the camera's node for photos of the rider and his catch while the game runs. Nothing is saved.</summary>
public sealed class CameraDebugUI : Component
{
    static readonly PerGame<GameObject?> open = new(static () => null);

    public TextField moveEdit = null!, rotateEdit = null!;
    public GameObject? selfieOffsetX;

    [Template("Ostrix/Prefabs/UI/CameraDebugUI")]
    static GameObject Build()
    {
        const float width = 660, cell = 66;
        var root = Kit.Box("CameraDebugUI").Fill();
        // Made before the buttons, because the local functions below bind each click to this
        // panel.
        var panel = root.Add<CameraDebugUI>();
        var moves = Kit.Grid("Moves", 6, cell, 8).Fill(20, 96, 20, 20);
        Button("Left", "left", static p => p.OnLeftMoveClick());
        Button("Right", "right", static p => p.OnRightMoveClick());
        Button("Up", "up", static p => p.OnUpMoveClick());
        Button("Down", "down", static p => p.OnDownMoveClick());
        Words("Front", "+Z", static p => p.OnFrontMoveClick());
        Words("Behind", "-Z", static p => p.OnBehindMoveClick());
        Words("UpTurn", "-x°", static p => p.OnUpRotateClick());
        Words("DownTurn", "+x°", static p => p.OnDownRotateClick());
        Words("LeftTurn", "-y°", static p => p.OnLeftRotateClick());
        Words("RightTurn", "+y°", static p => p.OnRightRotateClick());
        Words("LeftZTurn", "+z°", static p => p.OnLeftZRotateClick());
        Words("RightZTurn", "-z°", static p => p.OnRightZRotateClick());
        return root.With(Kit.Panel("Panel", Look.Sheet).At(Bottom, 0, 20, width, 260).With(
            Kit.Text("MoveName", "metres", Theme.Small, Left).At(TopLeft, 24, -20, 80, 60),
            Kit.Field("Move").At(TopLeft, 104, -20, 110, 60).Set<TextField>(f => panel.moveEdit = f),
            Kit.Text("RotateName", "degrees", Theme.Small, Left).At(TopLeft, 232, -20, 80, 60),
            Kit.Field("Rotate").At(TopLeft, 316, -20, 110, 60).Set<TextField>(f => panel.rotateEdit = f),
            Kit.Button("Reset", Hue.Gold, "Reset", style: Theme.Label.At(24)).At(TopRight, -92, -18, 120, 64).OnClick(panel, static p => p.OnResetClick()),
            Kit.RoundButton("Close", Hue.Red, "close", 62).At(TopRight, -18, -18).OnClick(panel, static p => p.OnCloseClick()), moves));

        // Both helpers add to the grid at once, so the order of the calls above is the order of
        // the buttons.
        void Button(string name, string icon, Action<CameraDebugUI> click) => moves.Add(Kit.RoundButton(name, Hue.Blue, icon, cell).OnClick(panel, click));
        void Words(string name, string label, Action<CameraDebugUI> click) =>
            moves.Add(Kit.Button(name, Hue.Blue, label, style: Theme.Label.At(24)).OnClick(panel, click));
    }

    public static void ShowCameraDebugUI()
    {
        if (UIController.Existing is null) return;
        DeveloperConsole.Close();
        if (open.Value is not { Alive: true }) open.Value = GamePrefabsLoader.LoadUiPrefabs("CameraDebugUI");
        open.Value?.On = true;
    }

    /// <summary>
    /// Destroys the panel but leaves the node where it was moved to. A tester who wants it at zero
    /// has to press Reset before closing.
    /// </summary>
    public static void HideCameraDebugUI()
    {
        open.Value.Live?.Destroy();
        open.Value = null;
    }

    public override void OnCreate()
    {
        // The node is looked up once, when the panel is created. Showing a panel that is still
        // alive does not look it up again.
        selfieOffsetX = CameraController.Instance.Object.Find("selfieOffsetY/selfieOffsetX");
        moveEdit.SetSilently("1");
        rotateEdit.SetSilently("1");
    }

    /// <summary>The step of a movement. A text that is no number counts as 0.</summary>
    float moveValue => Read(moveEdit);
    float rotateValue => Read(rotateEdit);

    /// <summary>
    /// An emptied field is set back to 1, also on the screen. The invariant culture makes "0.5" one
    /// half whatever the system's language is. The check for finite numbers turns "NaN" or a number
    /// too large for a float into 0, as either would leave the node without a usable position.
    /// </summary>
    static float Read(TextField step)
    {
        if (step.Value == "") step.SetSilently("1");
        return float.TryParse(step.Value, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number) ? number : 0;
    }

    /// <summary>
    /// A negative step turns the direction round: with -2 in the field, Up moves the node by -2 on
    /// y.
    /// </summary>
    public void OnUpMoveClick() => Move(new(0, moveValue, 0));
    public void OnDownMoveClick() => Move(new(0, -moveValue, 0));
    public void OnLeftMoveClick() => Move(new(-moveValue, 0, 0));
    public void OnRightMoveClick() => Move(new(moveValue, 0, 0));
    public void OnFrontMoveClick() => Move(new(0, 0, moveValue));
    public void OnBehindMoveClick() => Move(new(0, 0, -moveValue));

    /// <summary>
    /// Up and left are negative angles on x and y, as the labels -x° and -y° show, but left on z is
    /// positive.
    /// </summary>
    public void OnUpRotateClick() => Rotate(new(-rotateValue, 0, 0));
    public void OnDownRotateClick() => Rotate(new(rotateValue, 0, 0));
    public void OnLeftRotateClick() => Rotate(new(0, -rotateValue, 0));
    public void OnRightRotateClick() => Rotate(new(0, rotateValue, 0));
    public void OnLeftZRotateClick() => Rotate(new(0, 0, rotateValue));
    public void OnRightZRotateClick() => Rotate(new(0, 0, -rotateValue));

    /// <summary>
    /// The step follows the axes of the node's parent, so turning the node does not change where
    /// Left or Up leads.
    /// </summary>
    void Move(Vector3 by) => selfieOffsetX.Live?.LocalPosition += by;
    /// <summary>
    /// Angles add up: with a step of 15, two clicks on RightTurn add 30 to y.
    /// </summary>
    void Rotate(Vector3 by) => selfieOffsetX.Live?.LocalEuler += by;

    public void OnResetClick()
    {
        // Sets both to zero relative to the parent, not to the values that the node had when the
        // panel opened.
        if (selfieOffsetX.Live is { } node) (node.LocalPosition, node.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    public void OnCloseClick() => HideCameraDebugUI();
}
