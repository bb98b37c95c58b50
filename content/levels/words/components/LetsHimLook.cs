namespace Content.Levels;

/// <summary>The lesson that begins here stops the player from looking around. This lets him look again, in case she is about.</summary>
sealed class LetsHimLook : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Later(nameof(GiveBack), 0.05f);
    }

    public void GiveBack() => GameManager.Instance!.playerController!.ResumePlayerRotation();
}
