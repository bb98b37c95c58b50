using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The top of the fridge, which one task asks the cat to climb.</summary>
public class FridgeTrigger : Component
{
    protected override void ContactStays(Collider other)
    {
        if (other.Tag == PlayerTag && !Cat.m_Jumping)
            ThisLevel.Count(TaskKind.ClimbFridge);
    }
}
