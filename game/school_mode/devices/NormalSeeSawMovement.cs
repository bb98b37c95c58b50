using badStundent;

/// <summary>A horse or a seesaw that can't be glued and only ever rocks.</summary>
public class NormalSeeSawMovement : SeeSawMovement
{
    protected override RockingHorseReaction? Glue => null;
}
