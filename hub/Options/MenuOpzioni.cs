using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Ads.AdMob;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

/// <summary>Volume, picture and language. Every change can be heard or seen at once, and is kept when the menu closes.</summary>
public sealed class MenuOpzioni : MenuInterfaccia
{
    public required Slider sliderVolume { get; init; }
    public required Slider musicSlider { get; init; }
    public required Slider sliderRisoluzione { get; init; }
    public required Slider sliderFPSmassimi { get; init; }
    public required Label versionAndUserIdText { get; init; }

    /// <summary>The program's own question about advertising, and the way to the consent service's. One of them shows.</summary>
    public required GameObject targetedAdsWrapper { get; init; }
    public required GameObject umpButtonWrapper { get; init; }

    /// <summary>Builds all menus anew, in another language, with this one open.</summary>
    public required Action Rebuild { get; init; }

    private readonly MultiClickHandler versionClickedHandler = new(clicksToTrigger: 8);

    private static OpzioniManager Opzioni => OpzioniManager.Instance!;

    public override void Entra(Action? callback = null)
    {
        versionAndUserIdText.Text = new StringaTradotta("menus.about").GetStringaTradotta();
        targetedAdsWrapper.SetActive(!UMPManager.instance.umpApplies);
        umpButtonWrapper.SetActive(UMPManager.instance.umpApplies);
        ImpostaSlider();
        base.Entra(callback);
        World.Ui.Choose(sliderVolume.GameObject.Need<UiBox>());
    }

    public override void Chiudi()
    {
        Opzioni.SalvaImpostazioni();
        base.Chiudi();
    }

    public void ImpostaSlider()
    {
        sliderFPSmassimi.Max = World.Screen.RefreshRate;
        sliderFPSmassimi.SetValue(Opzioni.opzioniGrafiche.fpsMassimi, tells: false);
        sliderRisoluzione.SetValue(Opzioni.opzioniGrafiche.renderScale, tells: false);
        sliderVolume.SetValue(Opzioni.opzioniAudio.volume, tells: false);
        musicSlider.SetValue(Opzioni.opzioniAudio.volumeMusica, tells: false);
    }

    public void SetRenderScale(float renderScale)
    {
        Opzioni.SetRenderScale(renderScale);
        Opzioni.ApplicaImpostazioni();
    }

    public void SetFps(float fps)
    {
        Opzioni.SetFpsMassimi(fps);
        Opzioni.ApplicaImpostazioni();
    }

    public void SetVolume(float volume)
    {
        Opzioni.SetVolumeGlobale(volume);
        Opzioni.ApplicaImpostazioni();
    }

    public void SetMusic(float volume)
    {
        Opzioni.SetVolumeMusica(volume);
        Opzioni.ApplicaImpostazioni();
    }

    public void SetLanguage(SystemLanguage lingua)
    {
        if (lingua == World.Service<SimulaLinguaggio>().lingua) return;
        Language.Choose(World, lingua);
        Opzioni.SalvaImpostazioni();
        Rebuild();
    }

    /// <summary>Tells version and number of the installation, for whoever asks for help. A run of taps shows what was advertised last, for whoever looks for a fault.</summary>
    public void VersionPressed()
    {
        versionAndUserIdText.Text = $"{World.Service<AppInfo>().ProductName} {World.Service<AppInfo>().Version} <size=75%><color=#2B1A4AB0>\n{User.instance.id}</color></size>";
        if (versionClickedHandler.TriggersOnClick()) controllerMenu!.Find<MenuLastShownAds>().Open();
    }

    /// <summary>Somebody may close the window while the menu is open.</summary>
    protected override void Paused(bool paused)
    {
        if (paused && IsRunning) Opzioni.SalvaImpostazioni();
    }
}
