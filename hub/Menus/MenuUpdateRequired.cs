/// <summary>Stays until the program ends: this version must not go on.</summary>
public sealed class MenuUpdateRequired : MenuInterfaccia
{
    public MenuUpdateRequired() => canUseBackButton = false;

    public void StorePressed() => Controller.Instance?.OpenAppStore();
}
