/// <summary>The power-ups that are thrown at the teacher in the school and in the cat game.
/// The members' names are part of analytics events.</summary>
// csharpier-ignore
public enum AbilityType
{
    None,
    Balloon,
    Cake,
    FireBurger,
    Iron,
}
