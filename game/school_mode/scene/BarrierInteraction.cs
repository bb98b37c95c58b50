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
}
