/// <summary>Dresses the teacher in a different costume each time.</summary>
public class RandomCostumeSelector : Component
{
    public static int Costume;

    public SkinnedModel?[] dameVorla = [];
    public Picture?[] costumeVariations = [];

    [Required]
    public Material dameVorlaJockey = null!;

    protected override void OnWake()
    {
        // Goes through the pictures in order: with three, the first wake gives 1, then 2, then 0.
        // RandomItemEnable reads the same number in its OnStart.
        if (++Costume >= costumeVariations.Length)
            Costume = 0;
        if (costumeVariations.ElementAtOrDefault(Costume) is { } cloth)
            dameVorlaJockey.Picture = cloth;
    }
}
