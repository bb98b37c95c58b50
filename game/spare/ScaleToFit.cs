/// <summary>Widens a screen that was laid out for 4:3, without stretching the figures on it.</summary>
[Spare("Sheets fit themselves into any window")]
public class ScaleToFit : Component
{
    /// <summary>The normal scales of the two figures on the screen.</summary>
    const float First = 205.2506f,
        Second = 347.288f;

    public SceneObject? sideBar,
        characterTransform,
        characterTransform2;

    public float refRatio => 4 / 3f;
    public float currentRatio => Screen.Width / (float)Screen.Height;

    protected override void OnStart()
    {
        var wider = currentRatio / refRatio;
        Object.LocalScale = new(wider, 1, 1);
        if (sideBar.Exists())
            sideBar.LocalScale = new(1 / wider, 1, 1);
        if (characterTransform.Exists())
            characterTransform.LocalScale = new(First / wider, First, First);
        if (characterTransform2.Exists())
            characterTransform2.LocalScale = new(Second / wider, Second, Second);
    }
}
