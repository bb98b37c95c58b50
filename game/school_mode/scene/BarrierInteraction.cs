using static badStundent.InSchool;

/// <summary>A door that stays shut in this level, and says so.</summary>
public class BarrierInteraction : Component
{
    protected override void Collided(Collision collision)
    {
        if (collision.Other.Tag != PlayerTag)
            return;
        Board.PlayLockedDoorSound();
        Toast.current?.Show("The area is locked", 0.75f);
    }

    /// <summary>Jolts the player's view.</summary>
    public void Shake(float duration, float magnitude) =>
        Tween.ShakePosition(Hub.playerCam, new(magnitude, magnitude, 0), new() { Time = duration, Local = true });
}
