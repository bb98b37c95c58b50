namespace Content.Levels;

/// <summary>The lesson that begins here stops him from looking around. If she is about, this lets him look around again at once.</summary>
sealed class LetsHimLook : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Later(nameof(GiveBack), 0.05f);
    }

    public void GiveBack() => GameManager.Instance!.playerController!.ResumePlayerRotation();
}
