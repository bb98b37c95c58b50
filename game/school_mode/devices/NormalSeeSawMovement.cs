using badStundent;

/// <summary>A horse or a seesaw that only ever rocks.</summary>
public class NormalSeeSawMovement : SeeSawMovement
{
    protected override RockingHorseReaction? Glue => null;
}
