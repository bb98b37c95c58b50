/// <summary>The power-ups that are thrown at her in the school and in the cat game. Their names are reported, and name their ads.</summary>
// csharpier-ignore
public enum AbilityType
{
    None,
    Balloon,
    Cake,
    FireBurger,
    Iron,
}
