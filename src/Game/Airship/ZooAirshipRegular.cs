/*
 * Takes all its behaviour from the base; LoadAirship creates this class.
 */
namespace Trovano;

public class ZooAirshipRegular : ZooAirshipBase;
