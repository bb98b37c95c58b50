/// <summary>Makes a stream of coins fly from one widget to another, followed by a label with the total.</summary>
public class CoinMoveEffect : Component
{
    [Required]
    public Rect endPosition = null!,
        startPosition = null!,
        textEndPosition = null!;

    /// <summary>Templates with a <see cref="CoinMovement"/>: a coin, and the label with the total.</summary>
    [Required]
    public SceneObject coinPrefeb = null!,
        minusText = null!;

    [Required]
    public SceneObject parentOfCoin = null!;

    public Vector3 scaleOfImage = Vector3.One,
        textSize = Vector3.One;
    public float totalCoinsToInstantiate,
        waitBetweenCoins,
        cointoMinus;

    [Fresh]
    public List<SceneObject> AllActiveCoins = [];

    protected override void OnStart()
    {
        Later(nameof(InstantitateAllCoins), 1);
        Run(Stream());
    }

    public void InstantitateAllCoins()
    {
        for (var i = 0; i < totalCoinsToInstantiate; i++)
        {
            AllActiveCoins.Add(coinPrefeb.Clone(parentOfCoin));
            AllActiveCoins[^1].Active = false;
        }
    }

    IEnumerator<Wait> Stream()
    {
        yield return Wait.Seconds(4);
        // Waits until no page covers the screen, because the coins would fly unseen behind it.
        while (WidgetLayer.HasModal)
            yield return Wait.Seconds(0.5f);
        foreach (var coin in AllActiveCoins)
        {
            coin.Get<Image>()?.SetNativeSize();
            Show(coin, scaleOfImage, Middle(startPosition));
            yield return Wait.Seconds(0.1f);
            var flight = coin.Get<CoinMovement>()!;
            if (coin == AllActiveCoins[^1])
                flight.ActionrequiredToCall = () => Run(Sum());
            flight.Move(Middle(startPosition), endPosition.Position);
            yield return Wait.Seconds(waitBetweenCoins);
        }
    }

    IEnumerator<Wait> Sum()
    {
        var sum = minusText.Clone(parentOfCoin);
        sum.Get<Label>()!.Text = cointoMinus.ToString();
        Show(sum, textSize, endPosition.Position);
        yield return Wait.Seconds(0.2f);
        sum.Get<CoinMovement>()!.Move(Middle(endPosition), textEndPosition.Position);
    }

    static void Show(SceneObject flyer, Vector3 scale, Vector3 at)
    {
        flyer.LocalScale = scale;
        flyer.Position = at;
        flyer.Active = true;
    }

    static Vector3 Middle(Rect of) => of.Position with { Z = 0 } + new Vector3(of.Size * (new Vector2(0.5f) - of.Pivot), 0);
}
