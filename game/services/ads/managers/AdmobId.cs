/// <summary>The names of a manager's two ad units.</summary>
public class AdmobIds
{
    public string ADMOB_INTERTITIAL_AD_ID = "",
        ADMOB_REWARDED_AD_ID = "";
}

/// <summary>The names of the main game's ad units. The backfill units are never used.</summary>
public class AdmobId : AdmobIds
{
    public string ADMOB_APP_ID = "",
        ADMOB_BackfillINTERTITIAL_AD_ID = "",
        ADMOB_BackfillREWARDED_AD_ID = "";
}
