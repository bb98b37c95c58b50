/*
 * Looks up the player's camera five seconds after the start and then writes its rotation speed to
 * a label in each frame, doing nothing while either of the two is missing.
 */
using static InLevel;

namespace JoyStickNew;

/// <summary>Shows how fast the player's view turns, for tuning.</summary>
[Spare("It is a tool for developers")]
public class DiplayRotationspeed : Component
{
    public CameraFollowExample? cc;
    public Label? t;

    protected override void OnStart() => Later(nameof(GetCC), 5);

    public void GetCC() => cc = Hub.playerCam?.Get<CameraFollowExample>();

    protected override void OnFrame()
    {
        if (cc.Exists() && t.Exists())
            t.Text = cc.RotationSpeed.ToString();
    }
}
