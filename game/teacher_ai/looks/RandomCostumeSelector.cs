/// <summary>Dresses her differently from play to play.</summary>
public class RandomCostumeSelector : Component
{
    public static int Costume;

    public SkinnedModel?[] dameVorla = [];
    public Picture?[] costumeVariations = [];
    public Material? dameVorlaJockey;

    protected override void OnWake()
    {
        if (++Costume >= costumeVariations.Length)
            Costume = 0;
        if (dameVorlaJockey != null && costumeVariations.ElementAtOrDefault(Costume) is { } cloth)
            dameVorlaJockey.Picture = cloth;
    }
}
