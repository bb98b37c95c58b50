using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The top of the fridge, which the cat has to climb in one task.</summary>
public class FridgeTrigger : Component
{
    protected override void ContactStays(Collider other)
    {
        if (other.Tag == PlayerTag && !Cat.m_Jumping)
            ThisLevel.Count(TaskKind.ClimbFridge);
    }
}
