/// <summary>The power-ups that are thrown at the teacher in the school and in the cat game.
/// Analytics and the names of their ads use these names.</summary>
// csharpier-ignore
public enum AbilityType
{
    None,
    Balloon,
    Cake,
    FireBurger,
    Iron,
}
