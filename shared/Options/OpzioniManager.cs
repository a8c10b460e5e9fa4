using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.Ads;

/// <summary>
/// The options for picture and sound. Setters take effect with <see cref="ApplicaImpostazioni"/> and last with <see cref="SalvaImpostazioni"/>.
/// </summary>
public sealed class OpzioniManager : Singleton<OpzioniManager>
{
    /// <summary>Pictures a second that nobody can go below, so that there is a way back.</summary>
    private const int FpsMinimi = 30;

    private const float Pausa = .1f;

    public OpzioniGrafiche opzioniGrafiche { get; private set; } = new();
    public OpzioniAudio opzioniAudio { get; private set; } = new();

    public void SetRenderScale(float renderScale) => opzioniGrafiche.renderScale = renderScale;
    public void SetFpsMassimi(int fpsMassimi) => opzioniGrafiche.fpsMassimi = fpsMassimi;

    /// <summary>For sliders: the fraction is dropped.</summary>
    public void SetFpsMassimi(float fpsMassimi) => SetFpsMassimi((int)fpsMassimi);
    public void SetVolumeGlobale(float volume) => opzioniAudio.volume = volume;
    public void SetVolumeMusica(float volume) => opzioniAudio.volumeMusica = volume;
    public void SetVolumeSFX(float volume) => opzioniAudio.volumeSFX = volume;

    public void ApplicaImpostazioni()
    {
        World.Screen.MaxFrameRate = opzioniGrafiche.fpsMassimi;
        World.Screen.RenderScale = opzioniGrafiche.renderScale;
        World.Audio.Volume = opzioniAudio.volume;
        AdsManager.instance.volume = opzioniAudio.volume;
        World.Audio.MusicVolume = opzioniAudio.volumeMusica;
    }

    public void SalvaImpostazioni()
    {
        Salva(opzioniGrafiche);
        Salva(opzioniAudio);
    }

    public void CaricaImpostazioni()
    {
        opzioniGrafiche = Carica<OpzioniGrafiche>() ?? new() { fpsMassimi = (int)MathF.Round(World.Screen.RefreshRate), renderScale = World.Screen.RenderScale };
        opzioniAudio = Carica<OpzioniAudio>() ?? new();
        // A file that somebody edited may hold anything, and what is no number could not be saved again.
        opzioniGrafiche.fpsMassimi = Math.Max(opzioniGrafiche.fpsMassimi, FpsMinimi);
        opzioniGrafiche.renderScale = Math.Clamp(opzioniGrafiche.renderScale, 0, 1);
        (opzioniAudio.volume, opzioniAudio.volumeMusica, opzioniAudio.volumeSFX) =
            (Math.Clamp(opzioniAudio.volume, 0, 1), Math.Clamp(opzioniAudio.volumeMusica, 0, 1), Math.Clamp(opzioniAudio.volumeSFX, 0, 1));
    }

    protected override void Started() => Run(Avvia());

    private IEnumerator Avvia()
    {
        yield return Wait.RealSeconds(Pausa);
        CaricaImpostazioni();
        yield return Wait.RealSeconds(Pausa);
        ApplicaImpostazioni();
    }

    private static void Salva<T>(T options)
    {
        try { SaveManager.Salva(typeof(T).Name, options, valoreCriptato: false); }
        catch (Exception fault) when (DiskFault.Is(fault)) { Log.Exception(fault); }
    }

    /// <summary>Null if there is no file, or none that can be read.</summary>
    private static T? Carica<T>() where T : class
    {
        try { return SaveManager.Carica<T>(typeof(T).Name, valoreCriptato: false); }
        catch (Exception fault) when (DiskFault.Is(fault))
        {
            Log.Exception(fault);
            return null;
        }
    }
}
