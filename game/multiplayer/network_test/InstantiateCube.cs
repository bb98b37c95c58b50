/// <summary>For developers: each of two players makes a cube for both to see, and the second sends a value of each kind.</summary>
public class InstantiateCube : Component
{
    /// <summary>The master's cube first, then the other player's.</summary>
    public SceneObject[] Prefab = [];

    [Required]
    public TextClass customTexts = null!;

    public int num = 10;
    public float f = 15,
        timeCounter = 10;
    public string str = "Jory";

    [Fresh]
    public int InstantiateType;

    /// <summary>
    /// `StartCounting` sets the first on both machines; `once` merely supplies the bool to send.
    /// </summary>
    [Fresh]
    public bool isCounting,
        once;

    protected override void OnStart()
    {
        if (!Network.IsInRoom)
            return;
        // The master takes entry 0 and the other player entry 1, so `Prefab` needs both entries.
        InstantiateType = Network.IsMaster ? 0 : 1;
        Network.Instantiate(Prefab[InstantiateType].Name, Prefab[InstantiateType].Position, 0);
        if (!Network.IsMaster)
        {
            once = true;
            // `AllViaServer` includes the sender, so these three calls fill the labels on both
            // machines.
            Send(nameof(StartCounting));
            Send(nameof(Names));
            Send(nameof(SendData), num, str, f, once);
        }
        Run(Count());

        void Send(string operation, params object[] values) =>
            PhotonEventHandler.Call_RPC(Get<NetworkView>()!, operation, Recipients.AllViaServer, values);
    }

    IEnumerator<Wait> Count()
    {
        // Gives the second player's `StartCounting` a second to arrive. If it comes later, no
        // countdown starts here, because the flag is checked only once.
        yield return Wait.Seconds(1);
        if (isCounting)
            Run(Countdown.On(customTexts.counterText, (int)timeCounter));
    }

    [Remote]
    public void StartCounting() => isCounting = true;

    [Remote]
    public void Names()
    {
        if (Network.IsMaster)
            CommonMethods.Log("I am master");
        customTexts.statusText.Text = Network.IsMaster ? "Master" : "Client";
    }

    /// <summary>
    /// The parameters hide the fields of the same names, so only the labels change. Their order
    /// must match the values sent in `OnStart`.
    /// </summary>
    [Remote]
    public void SendData(int num, string str, float f, bool once)
    {
        customTexts.StringText.Text = "String Via RPC is : " + str;
        customTexts.numberText.Text = "Integer Via RPC is : " + num;
        customTexts.floatText.Text = "Float Via RPC is : " + f;
        customTexts.boolText.Text = "Bool Via RPC is : " + once;
    }
}
