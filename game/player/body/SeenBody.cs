/// <summary>What others see of the player: his whole body, walking as he does. His own eyes don't see it.</summary>
public class SeenBody : Component
{
    JoyStickNew.Controller3DExample? legs;
    Animator? animator;

    protected override void OnStart()
    {
        legs = InParents<JoyStickNew.Controller3DExample>();
        animator = Get<Animator>();
    }

    protected override void OnFrame()
    {
        if (legs.Exists() && animator.Exists())
            animator.Set("Speed", (legs.Velocity with { Y = 0 }).Length());
    }
}
