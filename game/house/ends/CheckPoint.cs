/// <summary>Wins the level when the player enters this trigger. He has found the teacher's secret, and takes a picture of it.</summary>
public class CheckPoint : Component
{
    public SceneObject? flashCam;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        Get<BoxCollider>()?.Enabled = false;
        if (flashCam.Exists())
            Later(nameof(EnableCam), 1);
        HUD.Instance?.ShowLevelWin();
    }

    public void EnableCam() => flashCam.Switch(true);
}
