namespace Content.Levels;

/// <summary>
/// When the player comes to this object, a lesson begins that stops him from looking around.
/// This lets him look around again at once, in case she is about.
/// </summary>
sealed class LetsHimLook : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Later(nameof(GiveBack), 0.05f);
    }

    public void GiveBack() => GameManager.Instance!.playerController!.ResumePlayerRotation();
}
